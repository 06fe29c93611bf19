import { create } from 'zustand';

interface SheetState<Subject> {
  /** What the sheet is about, and was until it opens for something else: it may be on its way out. */
  subject: Subject | null;
  visible: boolean;
  open(subject: Subject): void;
  close(): void;
}

/** For a sheet that opens from anywhere. One host draws it, mounted beside all screens, and a function beside this opens it. */
export const createSheetStore = <Subject>() =>
  create<SheetState<Subject>>((set) => ({
    subject: null,
    visible: false,
    open: (subject) => set({ subject, visible: true }),
    close: () => set({ visible: false }),
  }));
