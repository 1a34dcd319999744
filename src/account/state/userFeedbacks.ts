import { createReducer } from '@/core/resource/createReducer';

/** Feedback as the service keeps it. Nothing in the app asks for it yet. */
export const USER_FEEDBACKS_RESOURCE_NAME = 'userFeedbacks';

export const handleUserFeedback = createReducer({ resourceName: USER_FEEDBACKS_RESOURCE_NAME });
export const userFeedbackReducer = { [USER_FEEDBACKS_RESOURCE_NAME]: handleUserFeedback };
