export const SET_OTA_COMPLETE = 'ota/SET_OTA_COMPLETE';
export const SET_SHOW_OTA_SCREEN = 'ota/SET_SHOW_OTA_SCREEN';
export const SET_UPDATE_LATER = 'ota/SET_UPDATE_LATER';
export const SET_UPDATE_REMINDER_COUNTER_START = 'ota/SET_UPDATE_REMINDER_COUNTER_START';
export const SET_UPDATE_REMINDER_RESET = 'ota/SET_UPDATE_REMINDER_RESET';
export const SET_OTA_UPDATE_CHECK = 'ota/SET_OTA_UPDATE_CHECK';
export const SET_OTA_DAY_RUN = 'ota/SET_OTA_DAY_RUN';

export const setOTAComplete = (completed: boolean) => ({ type: SET_OTA_COMPLETE, payload: completed }) as const;
export const setShowOTAOnboarding = (show: boolean) => ({ type: SET_SHOW_OTA_SCREEN, payload: show }) as const;
export const setUpdateLater = (isLater: boolean) => ({ type: SET_UPDATE_LATER, payload: isLater }) as const;
export const setOTAUpdateRemiderCounterStart = (start: unknown) => ({ type: SET_UPDATE_REMINDER_COUNTER_START, payload: start }) as const;
export const setOTAUpdateRemiderReset = () => ({ type: SET_UPDATE_REMINDER_RESET }) as const;
export const setOTAUpdateChecked = (status: boolean) => ({ type: SET_OTA_UPDATE_CHECK, payload: { status } }) as const;
export const setOTADayRun = (day: number) => ({ type: SET_OTA_DAY_RUN, payload: { day } }) as const;
