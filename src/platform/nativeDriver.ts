/** Whether transform and opacity animations can use the native driver. Browsers have none. */
export const NATIVE_DRIVER = true;
