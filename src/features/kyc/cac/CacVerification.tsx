/*
 * Collects the company type, registration number, business name and certificate, and submits them
 * for verification. All values live in one form: the inputs write to it directly, while the name
 * and the certificate arrive through their own sheets. Submitting passes two gates, the schema for
 * the text fields and `isReady` for the certificate, before the request is built. The outcome is
 * handed to the status modal, whose success button calls `handleDone`.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { object, string } from 'yup';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ChoiceField } from '@/components/forms/ChoiceField';
import { FormBody } from '@/components/forms/FormBody';
import { FormInput } from '@/components/forms/FormInput';
import { SelectInput } from '@/components/forms/SelectInput';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { reloadStore } from '@/features/settings/public';
import { sessionRecording } from '@/platform/outside/uxCam';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { verifyCAC } from '../api/requests';
import { CAC_INDUSTRY_TYPE } from '../constants';
import { certificateText, documentOf, isPhoto } from '../logic/certificate';
import { StepTitle } from '../status/StepTitle';
import { useVerificationForm } from '../status/useVerificationForm';
import { VerificationStatusModal } from '../status/VerificationStatusModal';
import type { CacRequest, Certificate } from '../types';
import { BusinessNameSheet } from './BusinessNameSheet';
import { CertificateSourceSheet } from './CertificateSourceSheet';
import { PreviewDocumentModal } from './PreviewDocumentModal';

const SHEET_DELAY_MS = 100;

/**
 * The form's own shape of the request: the type may still be empty, and the picked certificate is
 * kept as it is, to be turned into the request's `document` only on sending.
 */
interface CacValues extends Omit<CacRequest, 'document' | 'company_type'> {
  company_type: CacRequest['company_type'] | '';
  certificate?: Certificate;
}

const title = 'CAC Verification';
/**
 * Covers the text fields alone. The certificate is left to `isReady`, so Submit is enabled without
 * one and pressing it marks the missing field. As the button checks this with `isValidSync` at
 * every render, tests added here must be synchronous: yup throws on asynchronous ones.
 */
const schema = object({
  company_type: string().required('Please select company type'),
  company_name: string().trim().required('Please enter company name'),
  rc_number: string().trim().required('Please enter registration number'),
});
const events = { success: AnalyticsConstants.ZAVLO_CAC_VERIFICATION_SUCCESS, failure: AnalyticsConstants.ZAVLO_CAC_VERIFICATION_FAILURE };

/** The last check: the company's registration, with its certificate. */
export function CacVerification({ handleDone, handleVerified }: { handleDone: () => unknown; handleVerified?: () => void }) {
  const { business_name = '' } = useAppSelector(getStoreDetails);
  // Kept beside the form because the schema knows nothing of the certificate, and so can't report
  // an error for it.
  const [isCertificateMissing, setCertificateMissing] = useState(false);
  const [isPreviewing, setPreviewing] = useState(false);
  const nameSheet = useRef<SheetRef>(null);
  const sourceSheet = useRef<SheetRef>(null);

  const { form, result } = useVerificationForm({
    name: title,
    record: business_name,
    // Begins with RC chosen and the shop's stored name filled in, or an empty name if there is
    // none. An empty name keeps Submit disabled until one is entered in the name sheet.
    valuesOf: (company_name = ''): CacValues => ({ company_type: 'RC', company_name, rc_number: '', certificate: undefined }),
    schema,
    // Sets the mark both ways, so a certificate that is there also clears an earlier mark.
    // Returning false is what holds the request back.
    isReady: ({ certificate }) => {
      setCertificateMissing(!certificate);
      return certificate !== undefined;
    },
    // Takes `certificate` out of the values, so that only the converted `document` is sent. The
    // `!` relies on `isReady` having refused a missing certificate, and the cast on the schema
    // having refused an empty company type.
    send: ({ certificate, ...company }) => verifyCAC({ ...company, document: documentOf(certificate!) } as CacRequest),
    failure: 'We couldn’t verify your CAC',
    events,
    handleVerified,
    reload: reloadStore,
  });
  // The name in the form, not the stored one: the name sheet edits this value, and it is what goes
  // with the request.
  const { company_name, certificate } = form.values;
  // Disables the preview and both choice fields during a request, so that neither sheet can be
  // opened from them to change what was just sent.
  const isSending = form.isLocked;

  // Opens the name sheet by itself, once, shortly after the screen appears, so that the owner
  // compares the name before filling in the rest. Leaving within those 100 ms clears the timer.
  useEffect(() => {
    const timer = setTimeout(() => nameSheet.current?.open(), SHEET_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  // The certificate is seen here and in the phone's cropper.
  useEffect(() => {
    // The cleanup must stay paired with this call: without it, later screens would remain hidden
    // from the recording too.
    sessionRecording.hideScreen(true);
    return () => sessionRecording.hideScreen(false);
  }, []);
  // Also called with nothing, when the owner backs out of choosing a document; the form then holds
  // no certificate. The mark is cleared in either case, and comes back at the next submit if the
  // certificate is still missing.
  const takeCertificate = (picked?: Certificate) => {
    setCertificateMissing(false);
    void form.setFieldValue('certificate', picked);
  };
  // Only photos can be previewed. For a document, or before anything is picked, the button is left
  // out and Submit isn't narrowed to half the width.
  const hasPreview = certificate !== undefined && isPhoto(certificate);

  return (
    <>
      <FormBody
        form={form}
        style={styles.fields}
        footer={
          <>
            {hasPreview ? (
              <PrimaryButton
                title="Preview CAC"
                mode="outlined"
                handlePress={() => setPreviewing(true)}
                disabled={isSending}
                containerStyle={[styles.half, styles.flat]}
              />
            ) : null}
            <PrimaryButton
              title="Submit"
              handlePress={form.submit}
              loading={isSending}
              disabled={!schema.isValidSync(form.values)}
              containerStyle={hasPreview && styles.half}
            />
          </>
        }
      >
        <StepTitle title={title} text="Enter your CAC document details below and upload your CAC certificate that clearly shows your business name on it." />
        <SelectInput name="company_type" label="Company Type" options={CAC_INDUSTRY_TYPE} />
        <FormInput name="rc_number" label="RC Number" inputType="number" maxLength={255} />
        <ChoiceField
          label="Business Name"
          opens="dialog"
          text={business_name.toUpperCase()}
          endIcon="edit"
          disabled={isSending}
          handlePress={() => nameSheet.current?.open()}
        />
        <ChoiceField
          label="Upload Certificate"
          opens="dialog"
          text={certificate ? certificateText(certificate) : ''}
          endIcon="upload"
          disabled={isSending}
          isMarked={isCertificateMissing}
          handlePress={() => sourceSheet.current?.open()}
        />
        <Text style={styles.note}>We only accept jpg, png or pdf file formats. Max file size: 2mb</Text>
      </FormBody>
      <BusinessNameSheet
        sheet={nameSheet}
        businessName={company_name}
        handleBussinameChange={(name) => {
          // The form has no input for `company_name`, so this is how an owner's edit gets into it.
          // It runs at each letter, and also when the sheet puts the stored name back in place of
          // a blank one.
          void form.setFieldValue('company_name', name);
        }}
      />
      <CertificateSourceSheet sheet={sourceSheet} handlePicked={takeCertificate} />
      <PreviewDocumentModal
        isModalVisible={isPreviewing}
        setModalVisible={setPreviewing}
        selectedImage={certificate}
        handleUploadAgain={() => {
          // Closes the preview before the sources are offered. The old certificate stays in the
          // form until `takeCertificate` is called with the outcome of the new choice.
          setPreviewing(false);
          sourceSheet.current?.open();
        }}
      />
      <VerificationStatusModal
        successMessageDescription="Your account has been successfully verified and upgraded to tier 2"
        handleSuccessBtnPress={handleDone}
        {...result}
      />
    </>
  );
}

/**
 * Two buttons of 49% fit side by side and leave 2% of the width between or beside them.
 */
const styles = StyleSheet.create({
  fields: { paddingTop: 24, gap: 16 },
  note: { ...Typography.bodySmall, color: Colors.textGrey, marginTop: -8 },
  half: { width: '49%' },
  flat: { boxShadow: 'none' },
});
