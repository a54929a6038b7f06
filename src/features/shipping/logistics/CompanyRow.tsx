import { memo } from 'react';
import { Icon } from '@/components/icons/Icon';
import { RemotePicture } from '@/components/images/RemotePicture';
import { PressableRow } from '@/components/lists/PressableRow';
import { RowTexts } from '@/components/lists/RowTexts';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors } from '@/theme';
import { readDeliveryCompany } from '../logic/readDeliveryCompany';
import type { DeliveryCompany } from '../types';

const truck = <Icon name="truck" size={20} color={Colors.arrowGrey} />;

export const CompanyRow = memo(({ company }: { company: DeliveryCompany }) => {
  const { name, description, logo } = readDeliveryCompany(company);
  return (
    <PressableRow leadsOn handlePress={() => navigateToRoute('DELIVERY_COMPANY', { id: company.id })}>
      <RemotePicture uri={logo} sign={truck} style={{ width: 40, height: 40, borderRadius: 20 }} />
      <RowTexts title={name} text={description} />
    </PressableRow>
  );
});
