/*
 * Shows the sheets, dialogs, menus and pickers of the app, each standing open over a plain page as
 * soon as its example is drawn. There are two ways to open them, and the helpers follow these.
 * Sheets are opened by a call, through a ref or the sheet hook, made in an effect after mounting.
 * Dialogs are drawn from a flag, which a small owner component holds and clears when the dialog
 * asks to be dismissed. In both cases the button of the page below opens the overlay again, and
 * what the user does goes to the gallery's log.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { ActionMenu } from '@/components/overlays/ActionMenu';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { BottomModal, type BottomModalProps } from '@/components/overlays/BottomModal';
import { CenterModal } from '@/components/overlays/CenterModal';
import { CustomModal } from '@/components/overlays/CustomModal';
import { DeleteDialog } from '@/components/overlays/DeleteDialog';
import { FilterModal } from '@/components/overlays/FilterModal';
import { FullPage } from '@/components/overlays/FullPage';
import { IntegrationModal } from '@/components/overlays/IntegrationModal';
import { OptionList, type Option } from '@/components/overlays/OptionList';
import { OptionsSheet, type SheetOption } from '@/components/overlays/OptionsSheet';
import { SelectView } from '@/components/overlays/SelectView';
import { Sheet, type SheetProps, type SheetRef } from '@/components/overlays/Sheet';
import { useSheetFor } from '@/components/overlays/useSheetFor';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import { countries } from '@/constants/countries';
import { Colors, StyleConstants } from '@/theme';
import type { Examples, Log } from './examples';

/**
 * A plain object and not a style sheet entry, so it can be spread into other styles as well as
 * used alone.
 */
const column = { padding: 16, gap: 16 };

/** Something to lie under the overlays, with the button that opens them. */
function Page({ open, children }: { open?: () => void; children?: ReactNode }) {
  // Takes up the full height, so there is a whole screen for an overlay to cover. Without an open
  // function the button is drawn but has nothing to call, which suits examples whose overlay is
  // simply always there.
  return (
    <View style={{ ...column, flex: 1 }}>
      <PrimaryButton title="Open" handlePress={open} />
      <Text>Below lies the screen, which can’t be reached while something stands over it.</Text>
      {children}
    </View>
  );
}

/**
 * Keeps the ref to itself and passes all props on, so an example only describes the sheet and its
 * content.
 */
function OpenSheet(props: SheetProps) {
  // Null until the sheet is mounted, hence the optional calls below.
  const sheet = useRef<SheetRef>(null);
  // Refs are set before effects run, so the sheet is there to be opened. The empty list makes this
  // happen once: a sheet the user has closed stays closed when the page is drawn again. The arrow
  // returns what open returns, and React would take a function as the clean-up, so open has to
  // return nothing.
  useEffect(() => sheet.current?.open(), []);
  return (
    <Page open={() => sheet.current?.open()}>
      <Sheet ref={sheet} {...props} />
    </Page>
  );
}

/**
 * The log is taken out of the props so that it doesn't reach BottomModal, and the ref is left out
 * of the type because this component owns it. The logging handlers stand before the spread, so an
 * example that passes a handler of the same name replaces the logging one.
 */
function OpenBottomModal({ log, ...props }: Omit<BottomModalProps, 'ref'> & { log: Log }) {
  const sheet = useRef<SheetRef>(null);
  useEffect(() => sheet.current?.open(), []);
  return (
    <Page open={() => sheet.current?.open()}>
      <BottomModal
        ref={sheet}
        handlePrimaryButtonPress={log('handlePrimaryButtonPress')}
        handleSecondaryButtonPress={log('handleSecondaryButtonPress')}
        handleModalOpen={log('handleModalOpen')}
        handleModalClose={log('handleModalClose')}
        {...props}
      />
    </Page>
  );
}

/**
 * Examples give their options without an action; each is added here and logs under the option's
 * own title.
 */
function Options({ title, options, log }: { title: string; options: Omit<SheetOption<string>, 'action'>[]; log: Log }) {
  const sheet = useSheetFor<string>();
  // Taken out of the sheet so that the effect depends on this function alone and not on the whole
  // object the hook returns.
  const { open } = sheet;
  // The sheet is opened for a subject, here the title. The effect runs again whenever open or the
  // title changes, so open must stay the same function between draws; a new one each time would
  // open the sheet again after the user had closed it.
  useEffect(() => open(title), [open, title]);
  return (
    <Page open={() => open(title)}>
      <OptionsSheet sheet={sheet} title={title} options={options.map((option) => ({ ...option, action: log(option.title) }))} />
    </Page>
  );
}

/** Draws a dialog with its owner's flag. */
function Owner({ log, children }: { log: Log; children: (isModalVisible: boolean, handleModalDismiss: () => void) => ReactNode }) {
  // Starts out true, so the dialog is up at the first draw without any effect.
  const [isVisible, setVisible] = useState(true);
  // The one way in which the flag goes down. A dialog that is given this for its cross, its cancel
  // text or the back button closes; a handler taken straight from the log only reports and leaves
  // the flag alone, so pressing Delete in an example doesn't by itself hide the dialog through its
  // owner.
  const dismiss = () => {
    log('handleModalDismiss')();
    setVisible(false);
  };
  // The children are a function, called at each draw with the current flag and dismiss, since the
  // dialog itself is chosen by the example but its state is held here.
  return <Page open={() => setVisible(true)}>{children(isVisible, dismiss)}</Page>;
}

/**
 * Holds both the chosen value and whether the list is open, as OptionList is handed both. "first"
 * only sets the value at the start; a later change to it would be ignored.
 */
function Picker({ title, options, first, log }: { title: string; options: Option<string>[]; first: string; log: Log }) {
  const [value, setValue] = useState(first);
  const [isVisible, setVisible] = useState(true);
  // Choosing reports the value, keeps it and closes the list. Dismissing only closes, so the
  // earlier choice stays: with NGN chosen, opening the list and leaving it still shows NGN the
  // next time.
  const choose = (next: string) => {
    log('handleSelect')(next);
    setValue(next);
    setVisible(false);
  };
  return (
    <Page open={() => setVisible(true)}>
      <OptionList isVisible={isVisible} title={title} options={options} value={value} handleSelect={choose} handleDismiss={() => setVisible(false)} />
    </Page>
  );
}

/** A form in a sheet, over which a dialog can open. */
function Stack({ log }: { log: Log }) {
  // The sheet is opened by its ref and the dialog by a flag, so either can be up without the
  // other.
  const sheet = useRef<SheetRef>(null);
  // Feeds the sheet's title and the dialog's text: typing "Ada" gives "Hello Ada" above and "Ada
  // will be gone." in the dialog. Each key press therefore draws the open sheet again, and the
  // field must keep its focus through that. The second field has no state here and holds its own
  // text, which would be lost if the sheet mounted its content anew.
  const [name, setName] = useState('');
  // Raised by the sheet's Delete button, which doesn't close the sheet; the dialog comes up over
  // it, and dismissing the dialog leads back to the form as it was.
  const [isAsking, setAsking] = useState(false);
  // Must not depend on the name, or typing would call open again at each key.
  useEffect(() => sheet.current?.open(), []);
  return (
    <Page open={() => sheet.current?.open()}>
      <BottomModal
        ref={sheet}
        title={`Hello ${name}`}
        hasAutoHeight
        primaryButtonTitle="Delete"
        handlePrimaryButtonPress={() => setAsking(true)}
        handleModalClose={log('handleModalClose')}
      >
        <TextInput aria-label="Name" value={name} onChangeText={setName} style={{ borderWidth: 1, borderColor: Colors.grey, borderRadius: 4, padding: 12 }} />
        <TextInput aria-label="Note" defaultValue="" style={{ borderWidth: 1, borderColor: Colors.grey, borderRadius: 4, padding: 12, marginTop: 12 }} />
      </BottomModal>
      <CenterModal
        isModalVisible={isAsking}
        handleModalDismiss={() => setAsking(false)}
        modalTitle="Are you sure?"
        modalBody={`${name} will be gone.`}
        modalButtonTitle="Yes"
      />
    </Page>
  );
}

/**
 * The menu starts on "Today", so that title should stay among these.
 */
const periods = ['Today', 'This week', 'This month', 'All time'];
/**
 * Shows the chosen period as the label of its own menu. Each copy on a page has its own state, so
 * choosing in one leaves the others as they are.
 */
function Periods({ log, disabled = false }: { log: Log; disabled?: boolean }) {
  const [period, setPeriod] = useState('Today');
  const items = periods.map((title) => ({
    title,
    // Reports the title, then makes it the label, so picking "This week" changes the button from
    // "Today" to "This week".
    action: () => {
      log('action')(title);
      setPeriod(title);
    },
  }));
  return (
    <ActionMenu
      label={period}
      items={items}
      hasLeftIcon
      disabled={disabled}
      labelIconStyle={{ color: Colors.primary }}
      doBeforeShowingMenu={log('doBeforeShowingMenu')}
    />
  );
}

/**
 * Long enough to make a dialog scroll or grow; one sheet example repeats it three times more,
 * which makes 24 sentence pairs. The space at the end keeps the copies apart.
 */
const long = 'This can’t be undone. All orders that hold this product keep its name and price, but it can no longer be sold. '.repeat(8);
/**
 * One element shared by several dialogs, and drawn separately by each.
 */
const warning = <Icon name="alert-circle" size={48} color={Colors.primary} strokeWidth={1.5} />;

/**
 * Takes the way of appearing first and the log second, so that one call gives an example for the
 * table. The page and its header get the same dismiss, so the back button and the chevron both
 * lower the owner's flag and leave the same line in the log.
 */
const fullPage = (fades: boolean) => (log: Log) => (
  <Owner log={log}>
    {(isVisible, dismiss) => (
      <FullPage isVisible={isVisible} fades={fades} handleDismiss={dismiss} label="Select Products">
        <Screen>
          <Header title="Select Products" left handleLeftPress={dismiss} />
          <Text style={column}>It covers the whole app. The back button and the chevron close it.</Text>
        </Screen>
      </FullPage>
    )}
  </Owner>
);

/**
 * Handlers are mostly logged under the name of the prop they are passed to, so an entry in the log
 * tells which prop was called. Keep the two alike when adding examples. Examples for sheets use
 * the helpers that open by ref, while those for dialogs go through Owner, whose flag and dismiss
 * have to be wired to the names each dialog uses for them.
 */
export const examples: Examples = {
  FullPage: { 'slides up': fullPage(false), 'fades in': fullPage(true) },
  Sheet: {
    'as high as its content': (log) => (
      <OpenSheet label="Notes" handleModalOpen={log('handleModalOpen')} handleModalClose={log('handleModalClose')}>
        <View style={{ padding: 32 }}>
          <Text>
            Three lines{'\n'}of content{'\n'}and no more
          </Text>
        </View>
      </OpenSheet>
    ),
  },
  BottomModal: {
    'nothing given': (log) => <OpenBottomModal log={log} />,
    'two buttons': (log) => (
      <OpenBottomModal log={log} title="Edit item" hasAutoHeight primaryButtonTitle="Save" hasSecondaryButton secondaryButtonTitle="Remove">
        <Text>A sheet that fits its content.</Text>
      </OpenBottomModal>
    ),
    'a second way that loses nothing': (log) => (
      <OpenBottomModal
        log={log}
        hasAutoHeight
        hasHeaderComponent={false}
        primaryButtonTitle="Continue"
        hasSecondaryButton
        isSecondaryOutlined
        secondaryButtonTitle="Skip"
      >
        <Text>Both lead on.</Text>
      </OpenBottomModal>
    ),
    'disabled and busy': (log) => (
      <OpenBottomModal
        log={log}
        title="Edit item"
        hasAutoHeight
        primaryButtonTitle="Save"
        disabled
        hasSecondaryButton
        secondaryButtonTitle="Removing..."
        secondaryBtnLoading
      >
        <Text>Nothing can be pressed but the cross.</Text>
      </OpenBottomModal>
    ),
    'long content': (log) => (
      <OpenBottomModal log={log} title="A title that needs more than the one line it has" hasAutoHeight primaryButtonTitle="Send" loading>
        <Text>{long.repeat(3)}</Text>
      </OpenBottomModal>
    ),
    'without header and buttons': (log) => (
      <OpenBottomModal log={log} hasAutoHeight hasHeaderComponent={false} hasFooter={false} closeOnOverlayTap={false}>
        <Text>Closed by its owner, or by pulling it down.</Text>
      </OpenBottomModal>
    ),
    'a footer of its own': (log) => (
      <OpenBottomModal
        log={log}
        dense
        titleComponent={<Text style={{ color: Colors.primary }}>In place of the title</Text>}
        title="Not shown"
        hasPrimaryButton={false}
        hasCustomFooter
        customFooterComponent={<Text>Three days left</Text>}
      />
    ),
    'a form under a dialog': (log) => <Stack log={log} />,
  },
  DeleteDialog: {
    'a question': (log) => (
      <Owner log={log}>
        {(isVisible, dismiss) => (
          <DeleteDialog
            isVisible={isVisible}
            title="Delete Product?"
            body="Are you sure you want to delete this product?"
            handleDelete={log('handleDelete')}
            handleDismiss={dismiss}
          />
        )}
      </Owner>
    ),
  },
  CenterModal: {
    // The body is a fragment because one name in it is coloured; the other examples pass a plain
    // string. Cancel is given dismiss, while Delete only logs.
    confirmation: (log) => (
      <Owner log={log}>
        {(isVisible, dismiss) => (
          <CenterModal
            isModalVisible={isVisible}
            handleModalDismiss={dismiss}
            ModalIcon={warning}
            modalTitle="Delete Product"
            modalBody={
              <>
                Are you sure you want to delete <Text style={{ color: Colors.primary }}>Adire bag</Text>?
              </>
            }
            modalButtonTitle="Delete"
            modalButtonConfig={StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER}
            handleModalButtonPress={log('handleModalButtonPress')}
            hasSecondaryText
            secondaryText="Cancel"
            handleSecondaryTextPress={dismiss}
          />
        )}
      </Owner>
    ),
    'two buttons, busy': (log) => (
      <Owner log={log}>
        {(isVisible, dismiss) => (
          <CenterModal
            isModalVisible={isVisible}
            handleModalDismiss={dismiss}
            modalTitle="Unlink your page?"
            modalBody="You can link it again."
            modalButtonTitle="Unlinking..."
            modalButtonLoading
            hasSecondaryButton
            secondaryButtonTitle="No, Cancel"
            handleSecondaryButtonPress={dismiss}
          />
        )}
      </Owner>
    ),
    // The main button is off and has no handler, so Cancel is given dismiss to offer a way out.
    // There is also no body, which shows the title directly above the buttons.
    disabled: (log) => (
      <Owner log={log}>
        {(isVisible, dismiss) => (
          <CenterModal
            isModalVisible={isVisible}
            handleModalDismiss={dismiss}
            modalTitle="Send 0 messages?"
            modalButtonTitle="Send"
            modalButtonDisabled
            hasSecondaryText
            secondaryText="Cancel"
            handleSecondaryTextPress={dismiss}
          />
        )}
      </Owner>
    ),
    // Gives no button titles and turns the dismiss button off, so the dialog has only its icon and
    // texts. The dismiss handler is still needed, as nothing else here can lower the flag.
    notice: (log) => (
      <Owner log={log}>
        {(isVisible, dismiss) => (
          <CenterModal
            isModalVisible={isVisible}
            handleModalDismiss={dismiss}
            hasDismissButton={false}
            ModalIcon={warning}
            modalTitle="Invalid Information"
            modalBody="This customer has an invalid email address"
          />
        )}
      </Owner>
    ),
    'long text': (log) => (
      <Owner log={log}>
        {(isVisible, dismiss) => (
          <CenterModal isModalVisible={isVisible} handleModalDismiss={dismiss} modalTitle="Before you go on" modalBody={long} modalButtonTitle="I understand" />
        )}
      </Owner>
    ),
  },
  IntegrationModal: {
    'with both actions': (log) => (
      <Owner log={log}>
        {(isVisible, dismiss) => (
          <IntegrationModal
            isModalVisible={isVisible}
            handleModalDismiss={dismiss}
            ModalIcon={warning}
            modalTitle="Connect your shop"
            modalBody="Your products will show there too."
            modalButtonTitle="Connect"
            handleModalButtonPress={log('handleModalButtonPress')}
            hasSecondaryText
            secondaryText="Not now"
            handleSecondaryTextPress={dismiss}
          />
        )}
      </Owner>
    ),
  },
  FilterModal: {
    'more options than fit': (log) => (
      <Owner log={log}>
        {(isVisible, dismiss) => (
          <FilterModal
            isModalVisible={isVisible}
            handleModalDismiss={dismiss}
            modalTitle="Filter by role"
            setFilterRoleByValue={log('setFilterRoleByValue')}
            filterOptions={['All', 'Owner', 'Manager', 'Sales', 'Stock'].map((label, id) => ({ id, label }))}
          />
        )}
      </Owner>
    ),
  },
  CustomModal: {
    'nothing to choose': (log) => (
      <Owner log={log}>{(isVisible, dismiss) => <CustomModal isModalVisible={isVisible} handleModalDismiss={dismiss} modalTitle="Shipping Status" />}</Owner>
    ),
    'shipping status': (log) => (
      <Owner log={log}>
        {(isVisible, dismiss) => (
          <CustomModal
            isModalVisible={isVisible}
            handleModalDismiss={dismiss}
            modalTitle="Shipping Status"
            changeOrderStatus={log('changeOrderStatus')}
            filterOptions={['SHIPPED', 'DELIVERED', 'RETURNED'].map((label) => ({ label }))}
          />
        )}
      </Owner>
    ),
  },
  OptionList: {
    'few options': (log) => (
      <Picker
        log={log}
        title="Select Currency"
        first="NGN"
        options={[
          { label: 'Select Currency', value: '', color: Colors.grey },
          { label: 'Nigerian Naira', value: 'NGN' },
          { label: 'US Dollar', value: 'USD' },
        ]}
      />
    ),
    'many options': (log) => <Picker log={log} title="Select Country" first="Nigeria" options={countries.map(({ name }) => ({ label: name, value: name }))} />,
  },
  OptionsSheet: {
    'every kind of option': (log) => (
      <Options
        log={log}
        title="Ankara fabric, six yards"
        options={[
          { title: 'Edit product', icon: 'edit', leadsOn: true },
          { title: 'Share product link', icon: 'share' },
          { title: 'Delete Product', icon: 'delete', destructive: true },
        ]}
      />
    ),
    'busy, with a long name': (log) => (
      <Options
        log={log}
        title="Oluwaseun Adebayo-Williams & Daughters of Balogun Market"
        options={[
          { title: 'Edit Customer', icon: 'edit', leadsOn: true, isBusy: true },
          { title: 'Delete Customer', icon: 'delete', destructive: true, isBusy: true },
        ]}
      />
    ),
    'without a name': (log) => <Options log={log} title="" options={[{ title: 'Delete Customer', icon: 'delete', destructive: true }]} />,
  },
  ActionMenu: {
    // Spreads the menus over the edges of the screen, because where a menu can unfold depends on
    // where its anchor stands. The inner row puts one at the top left and one at the top right;
    // the outer column puts the disabled one halfway down and the last at the bottom, where there
    // is no room left below it.
    anchors: (log) => (
      <View style={{ ...column, flex: 1, justifyContent: 'space-between' }}>
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <Periods log={log} />
          <ActionMenu
            title="More"
            items={[
              { title: 'Add As New Customer', action: log('add') },
              { title: 'Select Existing Customer', action: log('select') },
            ]}
            hasCustomAnchor
            CustomAnchor={<Icon name="more" />}
            containerStyle={{ padding: 10 }}
          />
        </View>
        <Periods log={log} disabled />
        <Periods log={log} />
      </View>
    ),
  },
  SelectView: {
    'all looks': (log) => (
      <View style={column}>
        <SelectView label="This month" hasLeftIcon labelIconStyle={{ color: Colors.primary }} handlePress={log('handlePress')} />
        <SelectView label="This month" disabled />
        <View style={{ backgroundColor: Colors.splash, padding: 16 }}>
          <SelectView label="All locations" labelStyle={{ color: Colors.white }} labelIconSize={16} />
        </View>
      </View>
    ),
  },
  ActivityIndicatorInternal: {
    'with a text': () => (
      <Page>
        <ActivityIndicatorInternal isVisible loadingText="Fetching order..." />
      </Page>
    ),
    // Nothing here lowers the flag, so the indicator stays for as long as the example is open.
    alone: () => (
      <Page>
        <ActivityIndicatorInternal isVisible />
      </Page>
    ),
  },
};
