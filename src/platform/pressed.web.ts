/** Says of a button that what it stands for is on. Browsers know no selected buttons, only pressed ones. */
export const pressed = (isOn: boolean | undefined) => ({ 'aria-pressed': isOn });

/** Says of a link that what it leads to is what shows. */
export const current = (isOn: boolean) => ({ 'aria-current': isOn });
