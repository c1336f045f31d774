export { Avatar as default } from '@/experts';
