/** A browser passes on texts only, so there is no picture to draw. */
export const useReminderPicture = () => ({ picture: null, capture: async () => '' });
