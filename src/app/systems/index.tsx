export { SystemsScreen as default } from '@/features/systems/SystemsScreen';
