export { PlazaScreen as default } from '@/features/plaza/PlazaScreen';
