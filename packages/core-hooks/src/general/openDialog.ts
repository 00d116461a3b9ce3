import { Alert } from 'react-native';

export const openDialog: typeof Alert.alert = (...dialog) => Alert.alert(...dialog);
