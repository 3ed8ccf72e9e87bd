/*
 * Tests how a download address becomes a storage path, and then how downloads and picture uploads
 * run from start to end. The file system, opener and camera are fakes that read the variables of
 * the suite when they are called, so a test steers them by changing `stored`, `download`,
 * `canOpen` or `takePicture` even after the setup. HTTP requests wait in Angular's testing backend
 * until a test answers them. Results are checked both by the text that a promise resolves to and
 * by the values that `seen` collects from four streams.
 */
import { HttpEventType, provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Camera } from '@device/camera';
import { DevicePlatform } from '@device/device-platform';
import { FileOpener } from '@device/file-opener';
import { FileSystem } from '@device/file-system';
import { FileFunctions, storedFile } from './file-functions';

/**
 * Ends in an empty `filename`, so a case either appends a name or passes one separately.
 */
const getFile = 'https://api.example/v1/get-file?type=posts&filename=';

describe('storedFile', () => {
  // Puts "*" for the folder right before the file name, so that the cases needn't spell out that
  // part. A refused request stays undefined.
  const pathOf = (request: Parameters<typeof storedFile>[0]) =>
    storedFile(request)?.path.replace(/\w+\/([^/]+)$/, '*/$1');

  // The bare percent sign matters because decodeURIComponent throws on "100%.pdf"; that name has
  // to come through as it stands.
  it.each([
    ['the value "filename"', { file_url: `${getFile}plan%20A.pdf&uuid=1` }, '*/plan A.pdf'],
    ['a bare percent sign', { file_url: `${getFile}100%.pdf&uuid=1` }, '*/100%.pdf'],
    ['the end of the path', { file_url: 'https://files.example/2024/plan.pdf?v=2' }, '*/plan.pdf'],
    ['a name and a folder', { file_url: getFile, filename: 'a.mp3', pathToFile: 'audio/' }, 'audio/*/a.mp3'],
    ['the last part of a longer name', { file_url: `${getFile}..%2F..%2Fevil.pdf` }, '*/evil.pdf'],
    ['the same with backslashes', { file_url: getFile, filename: '..\\evil.pdf' }, '*/evil.pdf'],
  ])('takes %s', (_, request, path) => {
    expect(pathOf(request)).toBe(path);
  });

  it.each([
    ['no address', { file_url: '', filename: 'a.pdf' }],
    ['no name', { file_url: getFile }],
    ['the folder itself', { file_url: getFile, filename: '.' }],
    ['the folder above', { file_url: `${getFile}a%2F..` }],
    ['a way out of the folder', { file_url: `${getFile}a.pdf`, pathToFile: 'x/../../y' }],
    ['an address that is no web address', { file_url: 'file:///data/a.pdf' }],
  ])('refuses %s', (_, request) => {
    expect(storedFile(request)).toBeUndefined();
  });

  // Both addresses end in menu.pdf, so the difference must come from the rest of the address. The
  // path must also be repeatable, or a stored file wouldn't be found again.
  it('keeps files of one name apart', () => {
    const [one, other] = ['https://a.example/menu.pdf', 'https://b.example/menu.pdf'];
    expect(storedFile({ file_url: one })!.path).not.toBe(storedFile({ file_url: other })!.path);
    expect(storedFile({ file_url: one })!.path).toBe(storedFile({ file_url: one })!.path);
  });
});

describe('FileFunctions', () => {
  const file = { file_url: `${getFile}plan.pdf`, fileMimeType: 'application/pdf' };
  // Taken from the same request that the tests pass to the service, so adding it to `stored` makes
  // that file count as present.
  const { path } = storedFile(file)!;
  let stored: Set<string>;
  let download: ReturnType<typeof startedDownload>;
  let takePicture: () => Promise<string | undefined>;
  let canOpen: boolean;
  let files: FileFunctions;
  let http: HttpTestingController;
  /** What a page sees on each stream. */
  let seen: { download: number[]; upload: number[]; exists: boolean[]; selected: boolean[] };

  /** A download that the test drives to its end. */
  function startedDownload() {
    let finish!: () => void;
    let fail!: (error: Error) => void;
    // The executor runs at once, so `finish` and `fail` are assigned before the object is
    // returned.
    const end = new Promise<void>((resolve, reject) => ((finish = resolve), (fail = reject)));
    return { count: 0, progress: (() => undefined) as (fraction: number) => void, end, finish, fail };
  }

  beforeEach(() => {
    stored = new Set();
    download = startedDownload();
    canOpen = true;
    const fileSystem = {
      has: async (name: string) => stored.has(name),
      uri: async (name: string) => `file:///${name}`,
      download: async (_: string, name: string, onProgress: (fraction: number) => void) => {
        download.count++;
        download.progress = onProgress;
        // The name is added after the wait, so a download that fails leaves `stored` as it was.
        await download.end;
        stored.add(name);
      },
    };
    const open = () => (canOpen ? Promise.resolve() : Promise.reject(new Error('no application')));
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        { provide: DevicePlatform, useValue: { isPreview: true } },
        { provide: FileSystem, useValue: fileSystem },
        { provide: FileOpener, useValue: { open } },
        { provide: Camera, useValue: { takePicture: () => takePicture() } },
      ],
    });
    files = TestBed.inject(FileFunctions);
    http = TestBed.inject(HttpTestingController);
    seen = { download: [], upload: [], exists: [], selected: [] };
    files.downloadProgress.subscribe((value) => seen.download.push(value));
    files.uploadProgress.subscribe((value) => seen.upload.push(value));
    files.isFileExist.subscribe((value) => seen.exists.push(value));
    files.imageSelected.subscribe((value) => seen.selected.push(value));
    vi.spyOn(console, 'error').mockReturnValue();
    vi.spyOn(console, 'warn').mockReturnValue();
  });

  afterEach(() => vi.restoreAllMocks());

  it('reports a download as complete only once the file is stored', async () => {
    const result = files.downloadFile(file);
    // Nothing is awaited before this, so the download must have begun within the call itself;
    // otherwise the placeholder would swallow the fraction.
    download.progress(0.5);
    download.progress(1);
    // A full fraction of 1 is held at 0.99, since 1 is kept for the stored file.
    expect(seen.download).toEqual([0, 0.5, 0.99]);

    // Looks into `stored` at the very moment when 1 is reported; a check after the end couldn't
    // show the order.
    files.downloadProgress.subscribe((value) => value === 1 && expect(stored).toContain(path));
    download.finish();
    expect(await result).toBe('opened');
    expect(seen.download).toEqual([0, 0.5, 0.99, 1, 0]);
  });

  it('tells of a download that breaks off, and can start it again', async () => {
    const result = files.openFile(file);
    // Unlike `downloadFile` above, `openFile` is given time to reach the download before the test
    // drives it.
    await vi.waitFor(() => expect(download.count).toBe(1));
    download.progress(0.5);
    download.fail(new Error('connection lost'));
    expect(await result).toBe('failed');
    expect(seen.download).toEqual([0, 0.5, 0]);
    // The last value is true although nothing was stored, so it can't be read as proof that the
    // file is there.
    expect(seen.exists).toEqual([true, false, true]);

    // The old promise is already rejected, so the second try needs a new one. It is resolved
    // beforehand, and the download then runs through without further steps.
    download = startedDownload();
    download.finish();
    expect(await files.openFile(file)).toBe('opened');
  });

  it('opens a file that is there without downloading it again', async () => {
    stored.add(path);
    expect(await files.openFile(file)).toBe('opened');
    expect(download.count).toBe(0);
    expect(seen.exists).toEqual([true]);
  });

  // The file arrives and only the opening is rejected, which gives 'stored' and not 'failed'.
  it('tells a stored file that nothing can open from a failure', async () => {
    canOpen = false;
    download.finish();
    expect(await files.downloadFile(file)).toBe('stored');
  });

  it('downloads a file once, however often it is asked for meanwhile', async () => {
    // Both calls are made before the download ends; one `finish` settles them both, and the count
    // shows a single transfer.
    const results = [files.downloadFile(file), files.downloadFile(file)];
    download.finish();
    expect(await Promise.all(results)).toEqual(['opened', 'opened']);
    expect(download.count).toBe(1);
  });

  describe('uploads a picture', () => {
    const picture = 'data:image/jpeg;base64,AAAA';
    const receipt = { uploadId: 'A/7', uploadField: 'transfer_receipt' };

    beforeEach(() => (takePicture = async () => picture));

    /** A request to the back-end, once it is on its way. */
    const request = (path: string) => vi.waitFor(() => http.expectOne(({ url }) => url.endsWith(path)));

    it('which counts once the back-end has accepted it', async () => {
      const result = files.uploadFile({ ...receipt, uploadType: 'transaction' });
      // The slash in the id "A/7" is encoded as %2F, so the id stays one segment of the path.
      const upload = await request('/v1/update-transaction/A%2F7');
      expect([...(upload.request.body as FormData)]).toEqual([['transfer_receipt', picture]]);
      upload.event({ type: HttpEventType.UploadProgress, loaded: 10, total: 10 });
      // All 10 of 10 bytes are sent, yet progress stops at 0.99 until the back-end has answered.
      expect(seen.upload).toEqual([0, 0.99]);

      upload.flush({});
      expect(await result).toBe('accepted');
      expect(seen.upload).toEqual([0, 0.99, 1, 0]);
      expect(seen.selected).toEqual([false, true, false]);
    });

    it("with a token for a digital product's order", async () => {
      const result = files.uploadFile({ ...receipt, uploadType: 'transaction-ppob' });
      // The token has to be answered first: the upload carries it in its form, and isn't expected
      // before.
      (await request('/v1/generate-token')).flush({ token: 'T' });
      const upload = await request('/v1/rajabiller/upload-transfer-receipt/A%2F7');
      expect((upload.request.body as FormData).get('token')).toBe('T');
      upload.flush({});
      expect(await result).toBe('accepted');
    });

    // Both answers carry `success: false`. The second has status 200, so the body must be read as
    // well as the status.
    it.each([
      ['an error', { status: 500, statusText: 'Broken' }],
      ['an answer that says no', { status: 200, statusText: 'OK' }],
    ])('and tells when the back-end refuses it with %s', async (_, status) => {
      const result = files.uploadFile({ ...receipt, uploadType: 'transaction' });
      (await request('/v1/update-transaction/A%2F7')).flush({ success: false }, status);
      expect(await result).toBe('failed');
      expect(seen.upload).not.toContain(1);
      // The selection is taken back after a refusal too, as it is after a success.
      expect(seen.selected).toEqual([false, true, false]);
    });

    it.each([
      ['the user takes none', async () => undefined, 'cancelled'],
      ['the camera is refused', () => Promise.reject(new Error('denied')), 'failed'],
    ])('or sends nothing when %s', async (_, take, expected) => {
      takePicture = take;
      expect(await files.uploadFile({ ...receipt, uploadType: 'transaction' })).toBe(expected);
      expect(seen.selected).not.toContain(true);
      // Fails if a request is still open, so it proves that nothing went out.
      http.verify();
    });
  });
});
