export { ConnectedTovrikSessionPostCard as default } from '@/experts';
