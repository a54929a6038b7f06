export interface SalesChannel {
  origin: string;
  title: string;
  value: string;
  /** Whether it is the chosen one. */
  status: boolean;
}

const channel = (origin: string, title: string, value = origin): SalesChannel => ({ origin, title, value, status: false });

/** Where an order may come from. The back end knows "Others" with a capital letter. */
export const SALES_CHANNEL_VALUES_ITEMS: readonly SalesChannel[] = [
  channel('walk-in', 'Physical sales'),
  channel('instagram', 'Instagram'),
  channel('whatsapp', 'WhatsApp'),
  channel('facebook', 'Facebook'),
  channel('tiktok', 'Tiktok'),
  channel('jumia', 'Jumia'),
  channel('jiji', 'Jiji'),
  channel('konga', 'konga'),
  channel('twitter', 'Twitter'),
  channel('amazon', 'Amazon'),
  channel('snapchat', 'Snapchat'),
  channel('others', 'Others', 'Others'),
];
