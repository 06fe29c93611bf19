export { AboutScreen as default } from '@/features/notices/AboutScreen';
