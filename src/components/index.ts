import { lazy } from 'react';

// Every shared component by its name, to see what there is. The app's own code takes each from its file: a page then loads only
// what it shows.
export { MultiLocationSelect } from './account/MultiLocationSelect';
export { BottomActions } from './buttons/BottomActions';
export { CustomButton } from './buttons/CustomButton';
export { PrimaryButton } from './buttons/PrimaryButton';
export { PrimaryButtonLink } from './buttons/PrimaryButtonLink';
export { Carousel } from './display/Carousel';
export { CenteredDivider } from './display/CenteredDivider';
export { Divider } from './display/Divider';
export { EmptyStateView } from './display/EmptyStateView';
export { OrderStatus } from './display/OrderStatus';
export { ProgressBar } from './display/ProgressBar';
export { SalesChannelCard } from './display/SalesChannelCard';
export { SkeletonItem } from './display/SkeletonItem';
export { Spacer } from './display/Spacer';
export { StatCard } from './display/StatCard';
export { TagLabel } from './display/TagLabel';
export { ZavloFeedback } from './feedback/ZavloFeedback';
export { CurrencySelectInput } from './forms/CurrencySelectInput';
export { CustomCheckbox } from './forms/CustomCheckbox';
export { DateTimeInput, DateTimeInputComponent } from './forms/DateTimeInput';
export { FeatureFilter } from './forms/FeatureFilter';
export { FormInput, FormInputComponent } from './forms/FormInput';
export { FormWrapper } from './forms/FormWrapper';
export { RangeSelector } from './forms/RangeSelector';
export { RichTextEditor } from './forms/RichTextEditor';
export { SelectInput, SelectInput as SelectInputComponent } from './forms/SelectInput';
export { SwitchInput } from './forms/SwitchInput';
export { Header } from './headers/Header';
export { TabHeader } from './headers/TabHeader';
export { FileInput } from './images/FileInput';
export { ImagePicker } from './images/ImagePicker';
export { UploadFileInput } from './images/UploadFileInput';
export { UploadPhotoInput } from './images/UploadPhotoInput';
export { ActionMenu } from './overlays/ActionMenu';
export { ActivityIndicatorInternal } from './overlays/ActivityIndicatorInternal';
export { BottomModal } from './overlays/BottomModal';
export { CenterModal } from './overlays/CenterModal';
export { CustomModal } from './overlays/CustomModal';
export { FilterModal } from './overlays/FilterModal';
export { IntegrationModal } from './overlays/IntegrationModal';
export { SelectView } from './overlays/SelectView';
export { ActivityStatus as ActivityStatusComponent } from './results/ActivityStatus';
export { default as ActivityStatusScreen } from './results/ActivityStatusScreen';
export { default as PayStackGateWayScreen } from './results/PayStackGateWay';
export { AgreementComponent } from './text/AgreementComponent';
export { BlockTextLink } from './text/BlockTextLink';
export { HelperText } from './text/HelperText';
export { LimitTextComponent } from './text/LimitTextComponent';
export { ScreenTitle } from './text/ScreenTitle';
export { TextLink } from './text/TextLink';
export { TextWithoutFontScaling } from './text/TextWithoutFontScaling';

/** The product area's sheet: the one thing here that belongs to an area. */
export const QuickAddProductModal = lazy(async () => ({ default: (await import('@/features/productEditing/quickAdd/QuickAddProductModal')).QuickAddProductModal }));
