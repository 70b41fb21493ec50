export const showToast = () => {};
