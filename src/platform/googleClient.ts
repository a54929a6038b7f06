import Constants, { ExecutionEnvironment } from 'expo-constants';
import { Platform } from 'react-native';
import { env } from './env';

const isInHostApp = Constants.executionEnvironment === ExecutionEnvironment.StoreClient;

/** Who the app is to Google where it asks for a permission, and the address at which Google then hands back. Without an id it can't ask. */
export const googleClient = () => ({
  id: isInHostApp ? env.DEV_SHELL_CLIENT_ID : Platform.OS === 'ios' ? env.IOS_CLIENT_ID : env.ANDROID_CLIENT_ID,
  comesBackTo: `${env.APP_STORE_ID}:/oauthredirect`,
});
