export { EventButton as default } from '@/experts';
