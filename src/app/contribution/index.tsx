export { MyContributionScreen as default } from '@/features/people/MyContributionScreen';
