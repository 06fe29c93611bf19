/** Says of a button that what it stands for is on. */
export const pressed = (isOn: boolean | undefined) => ({ 'aria-selected': isOn });
