export { useMediaFilePicker } from './attachments/useMediaFilePicker';
export { authSource } from './authSource';
export { CircleDetails } from './circle/CircleDetails';
export { ContentComposer } from './composer/ContentComposer';
export { CreatePost } from './composer/CreatePost';
export { DocumentView } from './DocumentView';
export * from './routes';
