export { ForumScreen as default } from '@/features/topics/ForumScreen';
