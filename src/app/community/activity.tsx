export { CommunityActivityScreen as default } from '@/features/community/CommunityActivityScreen';
