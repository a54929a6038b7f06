// Nothing sends these so far.

export const setOTAComplete = (completed: boolean) => ({ type: 'ota/SET_OTA_COMPLETE', payload: completed }) as const;
export const setShowOTAOnboarding = (show: boolean) => ({ type: 'ota/SET_SHOW_OTA_SCREEN', payload: show }) as const;
export const setUpdateLater = (isLater: boolean) => ({ type: 'ota/SET_UPDATE_LATER', payload: isLater }) as const;
export const setOTAUpdateRemiderCounterStart = (start: unknown) => ({ type: 'ota/SET_UPDATE_REMINDER_COUNTER_START', payload: start }) as const;
export const setOTAUpdateRemiderReset = () => ({ type: 'ota/SET_UPDATE_REMINDER_RESET' }) as const;
export const setOTAUpdateChecked = (status: boolean) => ({ type: 'ota/SET_OTA_UPDATE_CHECK', payload: { status } }) as const;
export const setOTADayRun = (day: number) => ({ type: 'ota/SET_OTA_DAY_RUN', payload: { day } }) as const;
