/** For the frame of buttons that belong to a text field. A phone's field keeps the keyboard without them. */
export const keepKeyboard = {};
