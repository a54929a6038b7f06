import { addEventListener } from '@react-native-community/netinfo';

/** Tells whether the phone has a connection, each time that this changes. */
export const onConnection = (listener: (isConnected: boolean) => void): (() => void) => addEventListener(({ isConnected }) => listener(isConnected !== false));
