/** For the frame of buttons that belong to a text field: a press in a browser would take the focus from it. */
export const keepKeyboard = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };
