import { reportFailure } from '@/api/reportFailure';
import { isNativePlatform } from '@/platform/isNativePlatform';
import { PdfViewPlugin } from '@/platform/nativePlugins';

interface FileLink {
  url: string;
  title?: string;
  /** The file's ending in any letter case. */
  linkType?: string;
}

/** Opens a file: a PDF on a device in the shell's viewer, everything else in a new window. */
export async function showPdf({ url, title = '查看文件', linkType }: FileLink): Promise<void> {
  if (!isNativePlatform() || linkType?.toLowerCase() !== 'pdf') {
    window.open(url, '_blank', 'noreferrer');
    return;
  }
  try {
    await PdfViewPlugin.showPdf({ pdfUrl: url, title });
  } catch (error) {
    reportFailure(error);
  }
}
