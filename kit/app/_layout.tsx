import '@/i18n/i18n';
import '../kit.css';

export { GalleryLayout as default } from '../GalleryLayout';
