export { ChangelogScreen as default } from '@/features/community/ChangelogScreen';
