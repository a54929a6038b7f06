/*
 * Hands the text to the clipboard helper with one fixed message.
 */
import { copyToClipboard } from '@/services/sharing';

export const copyIPAddress = (text: string) => copyToClipboard(text, 'Record copied successfully');
