export { AnswerButtons } from './AnswerButtons';
export { FloatingDrawing } from './FloatingDrawing';
export { NotificationsPermissions } from './NotificationsPermissions';
export { subscribeDevice } from './subscribeDevice';
export { useNotificationsAnswer } from './useNotificationsAnswer';
export { useTitleSize } from './useTitleSize';
