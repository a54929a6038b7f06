/*
 * Fills a gallery with the image components of the app, each drawn in the states it can be in:
 * empty, filled, disabled, busy or with a picture that can't be read. The exported table maps a
 * component to its titled examples, and an example is a function that takes the gallery's log and
 * returns what to draw. Handlers come from calling the log with the name of the prop. The pictures
 * are data URIs made on the spot, so none of them has to be fetched, and small layout helpers put
 * the results in rows, on a page or inside a Formik form.
 */
import { Formik } from 'formik';
import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AttachmentReceipt } from '@/components/images/AttachmentReceipt';
import { FileInput } from '@/components/images/FileInput';
import { ImagePicker } from '@/components/images/ImagePicker';
import { ImageViewer } from '@/components/images/ImageViewer';
import { ProductThumbnail } from '@/components/images/ProductThumbnail';
import { RemotePicture } from '@/components/images/RemotePicture';
import { SelectionPreview } from '@/components/images/SelectionPreview';
import { UploadFileInput } from '@/components/images/UploadFileInput';
import { UploadPhotoInput } from '@/components/images/UploadPhotoInput';
import { Text } from '@/components/text/Text';
import type { PickedImage } from '@/services/images/types';
import { Request } from '@/services/rest';
import type { Examples, Log } from './examples';

/** A drawn photo of something to sell: hills under a sun, each in its own colours. */
function photo(hue: number, width = 600, height = 600) {
  // The viewBox is square, and "slice" scales it until it covers the whole size asked for, then
  // cuts off what sticks out evenly. At 600 by 600 all of it shows; at 900 by 600 it is scaled by
  // 15 to 900 by 900 and loses 150 at the top and at the bottom. Hues past 360 wrap round, so
  // photo(320) gets a sun of hue 360, the same as 0.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 60 60" preserveAspectRatio="xMidYMid slice">
    <rect width="60" height="60" fill="hsl(${hue} 55% 82%)"/><circle cx="42" cy="18" r="7" fill="hsl(${hue + 40} 80% 92%)"/>
    <path d="M0 44l18-16 14 13 10-8 18 14v13H0z" fill="hsl(${hue} 35% 45%)"/><path d="M0 52l22-11 38 13v6H0z" fill="hsl(${hue} 40% 32%)"/></svg>`;
  // btoa throws on characters beyond Latin-1, so the drawing has to stay free of them; only
  // numbers are filled in.
  return `data:image/svg+xml;base64,${btoa(drawing)}`;
}
/** Not a picture at all. */
const missing = 'data:image/jpeg;base64,AAAA';
/**
 * Gives the record a picker would hand over for each of a number of photos. The hue grows by 50
 * with the index and is written into the drawing unreduced, so no two photos of a selection share
 * a uri, even where the colours wrap round.
 */
const picked = (count: number): PickedImage[] =>
  Array.from({ length: count }, (_, index) => {
    // Even indexes get square drawings and odd ones drawings 900 wide and 600 high, so a selection
    // of two or more mixes both shapes.
    const uri = photo(index * 50, index % 2 ? 900 : 600);
    return { path: uri, uri, data: '', base64: '', mime: 'image/jpeg', size: 1, width: 600, height: 600, cancelled: false, type: 'image' };
  });

/**
 * Takes the state first and the log later, so that preview(7) is itself an example for the table.
 * The photos are made anew whenever the example is called. Its crop resolves with the image it was
 * given, so a crop ends at once and changes nothing.
 */
const preview =
  (count: number, isBusy = false) =>
  (log: Log) => (
    <SelectionPreview
      isVisible
      photos={picked(count)}
      isBusy={isBusy}
      crop={(image) => Promise.resolve(image)}
      handleChange={log('handleChange')}
      handleDiscard={log('handleDiscard')}
      handleUpload={log('handleUpload')}
    />
  );

/** A tile whose picture is being removed by a back end that never answers. */
function BusyTile() {
  // The ref sits on the wrapper, because the button to press belongs to ImagePicker and can only
  // be found by searching below it.
  const tile = useRef<View>(null);
  // Runs once, after the tile has been mounted, since the button must be in the document before it
  // can be found.
  useEffect(() => {
    // This has to come before the click, or the removal would reach the real delete. The promise
    // never settles, which keeps the tile busy for as long as it is shown. Request is shared and
    // keeps the replacement after this tile is gone, so later calls of Request.delete stay pending
    // too.
    Object.assign(Request, { delete: () => new Promise(() => {}) });
    // On the web the ref holds a DOM element although it is typed as a View, hence the cast. The
    // button is found by its accessible label, so the two texts must stay equal; without a match
    // nothing is clicked and the tile simply looks stored.
    (tile.current as unknown as HTMLElement).querySelector<HTMLElement>('[aria-label="Remove image"]')?.click();
  }, []);
  return (
    <View ref={tile}>
      <ImagePicker mode="view" image={{ name: 'busy.jpg', local: photo(320) }} />
    </View>
  );
}

/**
 * The styles it reads are declared at the end of the file. That works because they are read when a
 * row is drawn, after the module has loaded; an element built at the top level here would fail on
 * them.
 */
const Row = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.part}>
    <Text>{title}</Text>
    <View style={styles.row}>{children}</View>
  </View>
);
/**
 * Stacks what it is given with the page's padding and gaps; Form uses it too, so examples in a
 * form line up with the others.
 */
const Page = ({ children }: { children: ReactNode }) => <View style={styles.page}>{children}</View>;
/**
 * Gives the inputs a form with one field that holds a picture, "logo", and one that holds none,
 * "empty". The latter starts out touched, because forms commonly show an error only on touched
 * fields, and the errors passed in would otherwise wait for the user. Formik's types expect an
 * object for a field whose value is an object, so the plain true needs the cast.
 */
const Form = ({ children, errors }: { children: ReactNode; errors?: Record<string, string> }) => (
  <Formik initialValues={{ logo: { uri: photo(200) }, empty: {} }} initialErrors={errors} initialTouched={{ empty: true } as object} onSubmit={() => {}}>
    <Page>{children}</Page>
  </Formik>
);

/**
 * The outer keys name the components and the inner ones title their examples. Examples that report
 * nothing leave the log out.
 */
export const examples: Examples = {
  ImagePicker: {
    // The title of the second row names six tiles, but only three stand in it; the row after it
    // has an empty title and carries on with busy, not found and none.
    tiles: (log) => (
      <Page>
        <Row title="pick: empty, plus, disabled">
          <ImagePicker
            mode="pick"
            label="Add Image(s)"
            multiple
            cropWidth={930}
            cropHeight={1163}
            setResult={log('setResult')}
            setUploadingStatus={log('setUploadingStatus')}
          />
          <ImagePicker mode="pick" launchButtonType="plus" setResult={log('setResult')} />
          <ImagePicker mode="pick" label="Add Image" disabled />
        </Row>
        <Row title="view: stored, read only, disabled, busy, not found, none">
          <ImagePicker mode="view" image={{ name: 'a.jpg', local: photo(20) }} removeImage={log('removeImage')} deleteLocally />
          <ImagePicker mode="view" image={{ name: 'b.jpg', local: photo(90) }} showRemove={false} />
          <ImagePicker mode="view" image={{ name: 'c.jpg', local: photo(140) }} disabled />
        </Row>
        <Row title="">
          <BusyTile />
          <ImagePicker mode="view" image={{ name: 'd.jpg', local: missing }} removeImage={log('removeImage')} />
          <ImagePicker mode="view" image={{ name: 'e.jpg' }} showRemove={false} />
        </Row>
        <Row title="all: empty, filled">
          <ImagePicker label="Add" setResult={log('setResult')} />
          <ImagePicker label="Change" image={{ name: 'f.jpg', local: photo(260) }} setResult={log('setResult')} containerStyle={styles.large} />
        </Row>
        <Row title="as wide as the form">
          <ImagePicker mode="pick" label="Add Image" freeStyleCropEnabled containerStyle={styles.wide} setResult={log('setResult')} />
        </Row>
      </Page>
    ),
  },
  SelectionPreview: {
    'one photo': preview(1),
    'seven photos': preview(7),
    'twenty photos': preview(20),
    uploading: preview(3, true),
  },
  ImageViewer: {
    // Wider than it is high, at 900 by 600, so the viewer has to fit a picture that isn't square.
    shown: (log) => <ImageViewer isVisible uri={photo(20, 900)} handleClose={log('handleClose')} />,
    'not found': (log) => <ImageViewer isVisible uri={missing} handleClose={log('handleClose')} />,
  },
  AttachmentReceipt: {
    'empty, filled, disabled': (log) => (
      <Page>
        <AttachmentReceipt multiple={false} freeStyleCropEnabled onSelectResult={log('onSelectResult')} />
        <AttachmentReceipt multiple={false} imageUrl={photo(20, 1440, 350)} onSelectResult={log('onSelectResult')} />
        <AttachmentReceipt multiple={false} imageUrl={photo(200)} disabled />
        <AttachmentReceipt multiple={false} imageUrl={missing} />
      </Page>
    ),
    'with texts': (log) => (
      <Page>
        <AttachmentReceipt
          hasUploadTheme
          uploadThemeTitle="Upload your store logo"
          uploadThemeSubtitle="JPEG or PNG"
          containerStyle={styles.low}
          onSelectResult={log('onSelectResult')}
        />
        <AttachmentReceipt
          hasUploadTheme
          uploadThemeTitle="Upload your store logo"
          uploadThemeSubtitle="JPEG or PNG"
          imageUrl={photo(300)}
          onSelectResult={log('onSelectResult')}
        />
      </Page>
    ),
  },
  FileInput: {
    'photo and file': () => (
      <Form errors={{ empty: 'Please choose a picture' }}>
        <Row title="photo: filled, empty, disabled">
          <UploadPhotoInput />
          <UploadPhotoInput name="other" />
          <UploadPhotoInput disabled />
        </Row>
        <UploadFileInput name="empty" />
        <UploadFileInput />
        <FileInput name="logo" mainContainerStyle={styles.wide} launchButton={<Text>Choose</Text>} />
      </Form>
    ),
  },
  ProductThumbnail: {
    'shown, not found, none': () => (
      <Page>
        {[32, 40, 56].map((size) => (
          <Row key={size} title={`${size} wide`}>
            <ProductThumbnail uri={photo(20)} size={size} />
            <ProductThumbnail uri={missing} size={size} />
            <ProductThumbnail size={size} />
          </Row>
        ))}
      </Page>
    ),
  },
  RemotePicture: {
    'shown, not found, none': () => (
      <Page>
        <Row title="">
          <RemotePicture uri={photo(20)} style={styles.thumbnail} />
          <RemotePicture uri={missing} style={styles.thumbnail} />
          <RemotePicture style={styles.thumbnail} />
        </Row>
      </Page>
    ),
  },
};

/**
 * "wide" takes the full width of its parent, while "large", "low" and "thumbnail" set fixed sizes,
 * to show the components at other sizes than their own.
 */
const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  part: { gap: 8 },
  row: { flexDirection: 'row', gap: 16 },
  wide: { width: '100%', height: 90 },
  large: { width: 160, height: 120 },
  low: { height: 99 },
  thumbnail: { width: 56, height: 56, borderRadius: 6 },
});
