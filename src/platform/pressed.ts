/** Says of a button that what it stands for is on. */
export const pressed = (isOn: boolean | undefined) => ({ 'aria-selected': isOn });

/** Says of a link that what it leads to is what shows. */
export const current = (isOn: boolean) => ({ 'aria-selected': isOn });
