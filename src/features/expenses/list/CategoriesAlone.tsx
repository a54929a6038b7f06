import { Screen } from '@/components/headers/Screen';
import { Colors } from '@/theme';
import { ExpenseCategories } from './ExpenseCategories';

/** The categories without anything around them: the phone's own way back leaves them. */
export default function CategoriesAlone() {
  return (
    <Screen style={{ backgroundColor: Colors.white }}>
      <ExpenseCategories />
    </Screen>
  );
}
