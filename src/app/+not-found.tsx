export { NotFound as default } from '@/shell/deep-links/not-found';
