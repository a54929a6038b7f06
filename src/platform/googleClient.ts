import Constants, { ExecutionEnvironment } from 'expo-constants';
import { Platform } from 'react-native';
import { env } from './env';

const isInHostApp = Constants.executionEnvironment === ExecutionEnvironment.StoreClient;

/** The id by which Google knows the app when it asks for a permission, and the address that Google then returns to. Without an id it can't ask. */
export const googleClient = () => ({
  id: isInHostApp ? env.DEV_SHELL_CLIENT_ID : Platform.OS === 'ios' ? env.IOS_CLIENT_ID : env.ANDROID_CLIENT_ID,
  comesBackTo: `${env.APP_STORE_ID}:/oauthredirect`,
});
