export { ReplayListScreen as default } from '@/features/replays/ReplayListScreen';
