/** Stands here until the toasts are drawn. */
export const ToastHost = () => null;
