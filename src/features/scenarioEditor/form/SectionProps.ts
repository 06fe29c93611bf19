export interface SectionProps {
  /** Changing what there is, publishing an own work, or adding an entry about somebody else's. */
  kind: 'edit' | 'publish' | 'contribute';
  isForeign: boolean;
}
