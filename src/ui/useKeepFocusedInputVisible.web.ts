/** A browser scrolls to the focused field by itself. */
export const useKeepFocusedInputVisible = () => ({});
