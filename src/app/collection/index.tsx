export { CollectionHomeScreen as default } from '@/features/collections/CollectionHomeScreen';
