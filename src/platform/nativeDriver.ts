/** Whether animations of position and opacity run beside the app's code; a browser cannot do that. */
export const NATIVE_DRIVER = true;
