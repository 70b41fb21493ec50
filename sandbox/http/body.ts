/*
 * Collects a request body and turns it into named values and uploaded files. The content type
 * chooses both the size limit and the reader, and whatever is not a form is read as JSON. A body
 * that is too large is refused with 413, one that cannot be parsed with 400.
 */
import type { File } from 'node:buffer';
import type { IncomingMessage } from 'node:http';
import { isRecord } from '../records';
import { httpRefusal } from '../world/refusal';
import type { UploadedFile } from './input';

const largestJson = 1_000_000;
const largestUpload = 25_000_000;

interface Body {
  values: Record<string, unknown>;
  files: UploadedFile[];
}

export async function readBody(request: IncomingMessage): Promise<Body> {
  const type = request.headers['content-type'] ?? '';
  const isForm = /^(multipart\/form-data|application\/x-www-form-urlencoded)/.test(type);
  const bytes = await readBytes(request, isForm ? largestUpload : largestJson);
  // An empty body means no fields. Parsed as JSON it would be refused, and with it every plain
  // GET.
  if (bytes.length === 0) return { values: {}, files: [] };
  return isForm ? readForm(bytes, type) : { values: readJson(bytes), files: [] };
}

async function readBytes(request: IncomingMessage, limit: number): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    // Checked before the chunk is kept, so memory stays bounded; a body of exactly the limit still
    // passes.
    if (size > limit) throw httpRefusal(413, `A body may hold ${limit} bytes`);
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

function readJson(bytes: Buffer): Record<string, unknown> {
  try {
    const value: unknown = JSON.parse(bytes.toString());
    if (isRecord(value)) return value;
  } catch {
    // Told below, like JSON that is no record.
  }
  throw httpRefusal(400, 'The body must be a JSON record');
}

async function readFile(file: File): Promise<UploadedFile> {
  const { name, type, size } = file;
  return { name, type, size, content: Buffer.from(await file.arrayBuffer()) };
}

async function readForm(bytes: Buffer, type: string): Promise<Body> {
  const body: Body = { values: {}, files: [] };
  try {
    // `Response` serves as the form parser. It needs the request's own content type, which carries
    // the boundary between multipart parts.
    const reply = new Response(new Uint8Array(bytes), { headers: { 'content-type': type } });
    const parts = (await reply.formData()) as unknown as Iterable<[string, string | File]>;
    for (const [name, part] of parts) {
      // Of several texts under one name the last stays. Files keep their order but not their field
      // name.
      if (typeof part === 'string') body.values[name] = part;
      else body.files.push(await readFile(part));
    }
  } catch {
    throw httpRefusal(400, 'The form cannot be read');
  }
  return body;
}
