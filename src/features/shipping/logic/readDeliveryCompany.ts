import { reader, textOf } from '@/utils/answer';

/** What is shown of a logistics company. */
export const readDeliveryCompany = reader(({ name, description, logo, logo_url, phone, address_formatted, pickup_locations, service_area }) => ({
  name: textOf(name),
  description: textOf(description),
  /** Its address; empty without a logo, whatever address the record has. */
  logo: logo ? textOf(logo_url) : '',
  picture: textOf(logo_url),
  phone: textOf(phone),
  address: textOf(address_formatted),
  pickupLocations: textOf(pickup_locations),
  serviceArea: textOf(service_area),
  searched: [textOf(name), textOf(description)],
}));
