import { createContext, useContext } from 'react';

/** What every message of a conversation needs besides itself. It stays the same object as long as it holds the same. */
interface Chat {
  /** Of the customer. */
  name: string;
  picture?: string;
  /** Who the shop is on Instagram. */
  igid?: string;
  openImage: (uri: string) => void;
  /** Says why something can't be shown. */
  openMediaHelp: () => void;
}

export const ChatContext = createContext<Chat>({ name: '', openImage: () => {}, openMediaHelp: () => {} });
export const useChat = () => useContext(ChatContext);
